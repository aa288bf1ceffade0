/*
 * Shows the calls side by side in a pager, with prices, purse and title for the one in view. Open
 * has Fill build a view for each pack and then enters the current page through OnPage; later
 * leafing reaches OnPage through the pager's event. OnPage tells the content which pack is current
 * before it refreshes the page, since calls and odds are taken from the content's index.
 * UpdateView redraws only what may change, and runs on page changes, on inventory changes while
 * the page is shown, and when the content asks. The content also drives the cover that hides the
 * page during a call.
 */
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using TavernType = Game.Features.Tavern.TavernPack.TavernType;
using TS1 = Game.Platform.PlatformService.TS1_EventType;
using TS2 = Game.Platform.PlatformService.TS2_EventType;
using Process = Game.Platform.PlatformService.TS_EventProcessType;

namespace Game.Features.Tavern;

/// <summary>Who may come above, what it costs below. One leafs from call to call.</summary>
public sealed class TavernSwipePage : Page<TavernSwipeContent>
{
    /// <summary>
    /// Time in which the cover fades away when the page opens.
    /// </summary>
    private const float OpenSeconds = 0.6f;

    [Bind] private Text _txtTitle;
    [Bind] private Pager _pager;
    [Bind] private UICurrencyIcon[] _icons = [];
    [Bind] private Text[] _txtCurrencies = [];
    [Bind] private GameObject[] _goCurrencies = [];
    [Bind] private GameObject _goKeys;
    [Bind] private TavernDrawKey _one;
    [Bind] private TavernDrawKey _ten;
    [Bind] private Button _btnRate;
    [Bind] private Button _btnPrev;
    [Bind] private Button _btnNext;
    [Bind] private CanvasGroup _cover;

    public override PageId GetId() => PageId.TavernSwipe;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        // Starts the cover at full before Fill builds the views, so they come into sight
        // gradually.
        SetTransitionEffect(false, OpenSeconds);
        Fill();
    }

    /// <summary>Whoever was called comes to this page, so nobody leaves it until then.</summary>
    public override bool OnClick_Escape() => (_content == null || !_content.IsBusy) && base.OnClick_Escape();

    /// <summary>What the player has, and what the calls cost now.</summary>
    public void UpdateView()
    {
        // Goes by the pager's own position; with no content or no pack at that place nothing is
        // redrawn.
        if (_content == null || _content.Packs.ElementAtOrDefault(_pager.Current) is not { } pack) return;
        // A locked pack, or a helper call with no helper selected, hides both the call keys and
        // the odds.
        bool canCall = pack.Unlock && (pack.Type != TavernType.Helper || _content.SelectedHelper != null);
        _goKeys.SetActive(canCall);
        _btnRate.GameObject.SetActive(canCall);
        _one.Show(DrawPrice.Of(pack.Draw, false, pack.IsSale), LocalText.GetString("Tavern_Btn_One"), true);
        _ten.Show(DrawPrice.Of(pack.Draw, true, pack.IsSale), LocalText.GetString("Tavern_Btn_Ten"), true);
        // The place in this array is also the place in the three bound currency arrays, so each of
        // them needs two entries. An id of 0 means no currency there: ids 7 and 0 show the first
        // slot and hide the second.
        int[] currencies = [pack.Draw.CurrencyId1, pack.Draw.CurrencyId2];
        for (int i = 0; i < currencies.Length; i++)
        {
            _goCurrencies[i].SetActive(currencies[i] != 0);
            if (currencies[i] == 0) continue;
            _icons[i].SetIcon(RewardType.Currency, currencies[i], UICurrencyIcon.CurrencyIconSize.Large, TooltipPivotType.Up);
            _txtCurrencies[i].Value = UIUtils.ToMonetary(DataManager.Inventory.GetCurrencyAmount(currencies[i]));
        }

        foreach (var view in _pager.Content.GameObject.Children)
            if (view.Get<TavernView>() is { } shown) shown.UpdateView();
    }

    /// <summary>Covers the whole page before a show, and gives it free again.</summary>
    public void SetTransitionEffect(bool show, float seconds)
    {
        // A fade still running has to go first, or two would set the same Alpha and the older
        // one's end could switch the cover off again.
        Tween.KillAll(_cover);
        _cover.GameObject.SetActive(true);
        // Each fade starts from the opposite end, whatever the cover showed before. After covering
        // it stays active; after uncovering it is switched off when the fade ends.
        _cover.Alpha = show ? 0 : 1;
        _cover.FadeTo(show ? 1 : 0, seconds).SetRealTime().OnComplete(() => _cover.GameObject.SetActive(show));
    }

    protected override void GoBack()
    {
        Send(Process.end);
        base.GoBack();
    }

    protected override void OnStarted()
    {
        // A pull that falls back to the same call is no new visit.
        _pager.PageChanged += index =>
        {
            // Only a real change goes on, so the begin event and the music are not started twice
            // for one page.
            if (_content != null && index != _content.CurrentSwipePageIndex) OnPage(index);
        };
        _one.Clicked += () => Call(false);
        _ten.Clicked += () => Call(true);
    }

    /// <summary>
    /// Added when shown and taken off in OnHidden, so the purse follows the inventory only while
    /// the page is visible and the handler is not added twice.
    /// </summary>
    protected override void OnShown() => DataManager.Inventory.ChangedInventory += UpdateView;

    protected override void OnHidden() => DataManager.Inventory.ChangedInventory -= UpdateView;

    private static void Send(Process process, params string[] args) => GameService.Instance.PlatformService.SendVeskEvent(TS1.ts1_shop, TS2.ts2_tavern, process, args);

    /// <summary>Makes a view for each call.</summary>
    private void Fill()
    {
        if (_content == null) return;
        // Views of an earlier opening are removed first. They must be destroyed at once, since the
        // loop ends only when the child count reaches zero.
        var views = _pager.Content.GameObject;
        while (views.ChildCount > 0) views.Child(0).DestroyNow();
        // Views are created in the order of Packs, and OnPage relies on that when it compares a
        // child's place with the page index.
        foreach (var pack in _content.Packs)
        {
            // The type of the pack picks the layout by name, so a new type needs a layout whose
            // name ends in it.
            var layout = ResourceManager.LoadResource<Layout>("UI/OutGame/Tavern/board_tavern_gacha_" + pack.Type.LowerName(), ResourceManager.Bundle.ui_outgame);
            if (layout?.Create(views) is { } view && view.Get<TavernView>() is { } shown) shown.Show(_content, pack);
        }

        _pager.Arrange(_content.CurrentSwipePageIndex);
        // Called directly, because the pager's handler ignores an index that is already the
        // content's current one, and the first page would stay without title and arrows.
        OnPage(_content.CurrentSwipePageIndex);
    }

    private void OnPage(int index)
    {
        // An index outside the packs, or an empty list, changes nothing.
        if (_content == null || _content.Packs.ElementAtOrDefault(index) is not { } pack) return;
        _content.SetSubPage(index);
        _txtTitle.Value = LocalText.GetString(pack.Title);
        // The arrows vanish at the ends: of three packs, index 0 has no previous and index 2 no
        // next, and a single pack shows neither.
        _btnPrev.GameObject.SetActive(index > 0);
        _btnNext.GameObject.SetActive(index < _content.Packs.Count - 1);
        for (int i = 0; i < _pager.Content.GameObject.ChildCount; i++)
            if (_pager.Content.GameObject.Child(i).Get<TavernView>() is { } view) view.SetInSight(i == index);
        UpdateView();
        // Only a legend's draw with music of its own changes what is played; leafing on to another
        // kind leaves the music alone here.
        if (pack.Draw is LegendGachaTypeData { Bgm: { Length: > 0 } music }) SoundManager.Play_BGM(music);
        // Sent for each page entered, while the end event is sent once in GoBack, so one visit can
        // have several begins.
        Send(Process.begin, pack.Type.ToString());
    }

    private void Call(bool isTen)
    {
        // Not awaited: the content refuses a second call while one is under way and refreshes this
        // page itself at the end.
        if (_content != null) _ = _content.Call(isTen);
    }

    /// <summary>
    /// Goes through the escape handling, so the button is held back during a call just as the key
    /// is.
    /// </summary>
    [Bind] private void OnClick_Back() => OnClick_Escape();

    [Bind] private void OnClick_Prev() => _pager.Previous();

    [Bind] private void OnClick_Next() => _pager.Next();

    [Bind]
    private void OnClick_Rate()
    {
        if (_content != null) _content.OpenRate();
    }
}
