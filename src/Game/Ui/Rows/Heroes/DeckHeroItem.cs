using System.Globalization;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Heroes;

/// <summary>A hero who can go into a troop, with the marks of what keeps them out of it.</summary>
public abstract class DeckHeroItem : ListItem
{
    private const string MostCurses = "Clown_Curse_Max";

    [Bind] private GameObject _goLock;
    [Bind] private GameObject _goUsed;
    [Bind] private GameObject _goCursed;
    [Bind] private GameObject _goCursedBan;
    [Bind] private Text _txtCursed;
    [Bind] private AdventDeckLock _adventDeckLock;

    public void SetLock(bool active) => _goLock.SetActive(active);

    public void SetGuildWarAlreadyUsed(bool active) => _goUsed.SetActive(active);

    /// <summary>A clown's curses add up, until the hero stays at home.</summary>
    public void UpdateClownUI(int stack, bool isBanned)
    {
        _goCursed.SetActive(stack > 0);
        _goCursedBan.SetActive(stack > 0 && isBanned);
        if (stack > 0) _txtCursed.Value = string.Create(CultureInfo.InvariantCulture, $"{stack}/{MetaTableManager.ConstantRepository.GetInt(MostCurses)}");
    }

    public void UpdateAdventDeckLock(long endTime, Action? done) => _adventDeckLock.UpdateView(endTime, done);

    /// <summary>Draws the hero as the record says, in colour or grey.</summary>
    protected abstract void ShowGrayScale(ItemData data);

    /// <summary>Runs when the hero has rested enough.</summary>
    protected virtual void OnRested() { }

    protected void ShowMarks(ItemData data)
    {
        ShowGrayScale(data);
        SetLock(data.IsLock);
        SetGuildWarAlreadyUsed(data.IsGuildWarAlreadyUsed);
        UpdateClownUI(data.ClownCursedStack, data.IsCursedBan);
        UpdateAdventDeckLock(data.AdventLockEndTime, () => WakeUp(data));
    }

    private void WakeUp(ItemData data)
    {
        data.AdventLockEndTime = 0;
        DataManager.Advent.RemoveRaidLockedHero(data.HeroId);
        if (Data != data) return;
        ShowGrayScale(data);
        OnRested();
    }

    public class ItemData : ListItemData
    {
        protected ItemData(long heroId, int unitMetaId, int index) => (HeroId, UnitMetaId, Index) = (heroId, unitMetaId, index);

        /// <summary>The hero's place in the inventory.</summary>
        public long HeroId { get; }

        public int UnitMetaId { get; }

        public int ClownCursedStack { get; set; }

        public bool IsCursedBan { get; set; }

        public bool IsGuildWarAlreadyUsed { get; set; }

        /// <summary>Unix milliseconds; 0 for a hero who does not rest.</summary>
        public long AdventLockEndTime { get; set; }

        public bool IsGuildWarAttack { get; set; }

        public bool IsGuildWarDefender { get; set; }

        /// <summary>Used already in this mode.</summary>
        public bool IsLock { get; set; }

        public bool IsGrayScale() => IsCursedBan || IsLock || IsGuildWarAlreadyUsed || IsGuildWarAttack || IsGuildWarDefender || AdventLockEndTime > 0;
    }
}
