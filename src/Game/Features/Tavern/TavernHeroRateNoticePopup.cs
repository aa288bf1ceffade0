using Game.Ui;
using Game.Ui.Rows.Heroes;
using QvCore.Logics;
using QvCore.Models;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;
using Rate = Game.Ui.Rows.Heroes.HeroRateListItem.HeroRateListItemData;

namespace Game.Features.Tavern;

/// <summary>How likely each hero is to come. A guest of the week stands on top.</summary>
public sealed class TavernHeroRateNoticePopup : TavernRateNoticePopup
{
    /// <summary>The group of tables with the guest of the week, who has five stars.</summary>
    private const int GuestGrade = 6;

    [Bind] private HeroRateListItem? _guest;
    [Bind] private Text[] _starRates = [];
    [Bind] private ProgressBar[] _starShares = [];
    [Bind] private ListView _scrollList;

    public void SetData(TavernPack pack)
    {
        var odds = Logics.Draws.GetHeroOdds(MetaTableManager.MetaTableService, pack.Draw.GachaGroupId);
        for (int i = 0; i < _starRates.Length; i++)
        {
            float rate = odds.Pools.Where(pool => Math.Min(GradeOf(pool), GuestGrade - 1) == i + 1).Sum(odds.PercentOf);
            _starRates[i].Value = UIUtils.ToRateString(rate);
            _starShares[i].Value = rate / 100;
        }

        var heroes = odds.Pools.OrderByDescending(GradeOf)
            .SelectMany(pool => pool.Prizes.OrderByDescending(static prize => prize.CharTableId).Select(prize => (prize.CharTableId, Percent: odds.PercentOf(pool, prize))))
            .ToList();
        if (_guest != null && pack.Hero is { } guest && heroes.FindIndex(hero => hero.CharTableId == guest.Id) is >= 0 and var place)
        {
            _guest.UpdateView(new Rate(guest.Id, 0, 0, false, heroes[place].Percent, 0));
            _guest.ClickEvent = Explain;
            heroes.RemoveAt(place);
        }

        ShowCertain(odds);
        _scrollList.Init<HeroRateListItem>(heroes.Count, (row, index) =>
        {
            row.UpdateView(new Rate(heroes[index].CharTableId, 0, 0, false, heroes[index].Percent, index));
            row.ClickEvent = Explain;
        });
        _scrollList.Refill();
    }

    private static int GradeOf(DrawPool<HeroGachaData> pool) => MetaTableManager.HeroGachaGroupRepository.Get(pool.Id)?.GachaGroupGrade ?? 0;

    private static void Explain(Ui.Rows.ListItem.ListItemData data)
    {
        if (((Rate)data).UnitData is { } unit) _ = Shell.GameService.Instance.PopupManager.OpenCommonUnitInfoPopup(unit, false);
    }
}
