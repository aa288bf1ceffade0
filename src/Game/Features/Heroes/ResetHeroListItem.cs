using Game.Ui.Rows;
using Game.Ui.Rows.Heroes;
using Game.Ui.Widgets;
using QvApiModels.Hero;
using QvEngine;
using QvEngine.Layouts;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Features.Heroes;

/// <summary>A hero who can start afresh. Held, they show their own page.</summary>
public sealed class ResetHeroListItem : ListItem<ResetHeroListItem.ResetHeroListItemData>
{
    [Bind] private HeroListItem _hero;
    [Bind] private GameObject[] _goSelects = [];
    [Bind] private LongPress _press;
    [Bind] private Color _usualColor;
    [Bind] private Color _resetColor;

    /// <summary>A finger stays on the hero.</summary>
    [NotInLayout]
    public Action<ListItemData>? ClickPressEvent { get; set; }

    protected override void Show(ResetHeroListItemData data)
    {
        _hero.UpdateView(data.HeroListItemData);
        _hero.SetNumberColors(ColorOf(InitializationType.Level), ColorOf(InitializationType.Skill));
        if (data.IsBusy) _hero.SetGrayScale(true, data.Unit.ColorType, data.Unit.BirthGrade);
        foreach (var mark in _goSelects) mark.SetActive(data.IsSelected);

        Color ColorOf(InitializationType number) => data.Reset == number ? _resetColor : _usualColor;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _press.Changed += (isHeld, _) =>
        {
            if (isHeld && Data != null) ClickPressEvent?.Invoke(Data);
        };
    }

    public sealed class ResetHeroListItemData(HeroInventoryUnitWithCostume hero, int index) : ListItemData
    {
        public HeroInventoryUnitWithCostume HeroData => hero;

        public HeroListItem.HeroListItemData HeroListItemData { get; } = new(hero, DataManager.Hero.GetUnitPower(hero.UnitMetaId), index);

        public UnitData Unit => HeroListItemData.UnitData!;

        public bool IsSelected { get; set; }

        /// <summary>What was turned back, for a hero as they would be.</summary>
        public InitializationType? Reset { get; init; }

        public bool IsGuildWar { get; init; }

        public bool IsLeagueDefender { get; init; }

        /// <summary>Who is on duty somewhere stays as they are.</summary>
        public bool IsBusy => IsGuildWar || IsLeagueDefender;
    }
}
