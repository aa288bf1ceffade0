using Game.Data;
using Game.Services.Sounds;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Pages;

/// <summary>A full-screen view. One is seen at a time; closing it leads back to the one before.</summary>
public abstract class Page : BackViewBase, IPage
{
    private PageManager? _manager;

    /// <summary>Which battles begin from here, and what they cost.</summary>
    private (GameMode Mode, GameModeDataManager.CurrencyInfo Need) _battle;

    /// <summary>Also true while a later page hides this one.</summary>
    [NotInLayout]
    public bool IsOpened { get; private set; }

    private PageManager Manager => _manager != null ? _manager : throw new InvalidOperationException($"{GetType().Name} was opened without its manager.");

    public abstract PageId GetId();

    public void SetManager(PageManager manager) => _manager = manager;

    public virtual void Open(bool playOpenSound = true)
    {
        if (playOpenSound && !IsOpened) SoundManager.PlayUISound(SoundManager.Efx.PageOpen);
        Manager.OnOpen(this);
        IsOpened = true;
    }

    /// <summary>Another page takes this one's place.</summary>
    public virtual void Release(PageId nextPageID) { }

    public virtual void Close()
    {
        // One that another page has taken the place of goes without a word.
        if (IsOpened && Manager.CurrentPage == this) SoundManager.PlayUISound(SoundManager.Btn.Back);
        IsOpened = false;
        EscapeCloseEvent = null;
        Manager.OnClose(this);
    }

    /// <summary>Closes several pages at once and shows the one below them.</summary>
    public virtual void ForceClose(Page[] pages)
    {
        if (IsOpened) SoundManager.PlayUISound(SoundManager.Btn.Back);
        foreach (var page in pages) page.IsOpened = false;
        IsOpened = false;
        Manager.OnForcedClose(pages);
    }

    /// <summary>Takes its sprites anew.</summary>
    public virtual void LoadImageByAtlas() { }

    internal void KeepMode() => _battle = (DataManager.GameMode.GameMode, DataManager.GameMode.NeedCurrencyInfo);

    /// <summary>The player comes back. What lay over the page may have led to other battles.</summary>
    internal void TakeUpMode() => DataManager.GameMode.TakeUp(_battle.Mode, _battle.Need);

    /// <summary>The road's battles are the ones that can begin from here.</summary>
    internal void EndBattleMode()
    {
        if (DataManager.GameMode.GameMode != GameMode.Campaign) DataManager.GameMode.ResetCampaignMode();
        KeepMode();
    }

    public override bool OnClick_Escape()
    {
        if (!IsOpened || !base.OnClick_Escape()) return false;
        if (!RunEscapeCloseEvent()) GoBack();
        return true;
    }

    /// <summary>For keys of features that are still to come. Only a layout that has such a key needs its handler.</summary>
    protected static void TellOfDevelopment() => ToastManager.ShowSystemMsgStringId("Sys_Msg_Development");

    /// <summary>What the back key does here. The places of the lobby lead home.</summary>
    protected virtual void GoBack() => Close();
}
