using Game.Shell;
using Game.Ui;
using Game.Ui.Rows.Helpers;
using Game.Ui.Rows.Rewards;
using QvCore.Logics;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvApiModels.Common;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using Kind = Game.Ui.Rows.Rewards.RewardListItem.RewardType;
using Rate = Game.Ui.Rows.Helpers.HelperRateListItem.HelperRateListItemData;

namespace Game.Features.Tavern;

/// <summary>How likely it is that the one who was called for comes, and what comes instead.</summary>
public sealed class TavernPrizeRateNoticePopup : TavernRateNoticePopup
{
    [Bind] private RewardListItem _main;
    [Bind] private Text _txtName;
    [Bind] private Text _txtRate;
    [Bind] private ListView _scrollList;

    /// <summary>In percent; 0 for a helper who is not called at the tavern.</summary>
    public static float RateOfHelper(HelperData helper)
    {
        var tables = GameService.Instance.MetaTableManager;
        if (tables.HelperGachaCustomRepository.GetByHelerId(helper.Id) is not { } wish || tables.HelperGachaTypeRepository.GetValues() is not [var draw, ..]) return 0;
        var odds = Logics.Draws.GetHelperOdds(tables.MetaTableService, draw.GachaGroupId, wish);
        return odds.Pools.Sum(pool => pool.Prizes.Where(static prize => prize.GachaType == HelperGachaType.CustomHelper).Sum(prize => odds.PercentOf(pool, prize)));
    }

    public void SetHelper(int gachaGroupId, HelperData helper)
    {
        if (MetaTableManager.HelperGachaCustomRepository.GetByHelerId(helper.Id) is not { } wish) return;
        var odds = Logics.Draws.GetHelperOdds(MetaTableManager.MetaTableService, gachaGroupId, wish);
        var others = odds.Pools.SelectMany(pool => pool.Prizes.Where(static prize => prize.GachaType != HelperGachaType.CustomHelper).Select(prize => (
            UIUtils.GetRewardData(prize.GachaType == HelperGachaType.Currency ? Kind.Currency : Kind.Item, prize.GachaId, prize.GachaAmount, 0, TransactionItemType.None, 0),
            odds.PercentOf(pool, prize))));
        ShowCertain(odds);
        Show(new HelperPortraitListItem.HelperPortraitListItemData(0, helper), RateOfHelper(helper), others);
    }

    public void SetLegend(LegendGachaTypeData draw)
    {
        var odds = Logics.Draws.GetLegendOdds(MetaTableManager.MetaTableService, draw.GachaGroupId);
        var prizes = odds.Pools.SelectMany(pool => pool.Prizes.Select(prize => (Prize: prize, Percent: odds.PercentOf(pool, prize)))).ToList();
        var others = prizes.Where(static one => one.Prize.GachaType != RewardType.Hero).Select(static one => (
            UIUtils.GetRewardData(one.Prize.GachaType == RewardType.Currency ? Kind.Currency : Kind.Item, one.Prize.GachaId, one.Prize.GachaAmount, 0, TransactionItemType.None, 0),
            one.Percent));
        ShowCertain(odds);
        Show(
            UIUtils.GetRewardData(Kind.Hero, draw.UnitId, 1, 0, TransactionItemType.None, 0),
            prizes.Where(static one => one.Prize.GachaType == RewardType.Hero).Sum(static one => one.Percent), others);
    }

    /// <summary>The rarest first.</summary>
    private void Show(RewardListItem.RewardListItemData? main, float rate, IEnumerable<(RewardListItem.RewardListItemData? Reward, float Percent)> others)
    {
        RewardCells.Show(_main, main);
        _txtName.Value = main?.GetName() ?? "";
        _txtRate.Value = UIUtils.ToRateString(rate);
        var rows = others.Where(static one => one.Reward != null).OrderBy(static one => one.Percent).Select(static one => new Rate(one.Reward!, one.Percent)).ToList();
        _scrollList.Init<HelperRateListItem>(rows.Count, (row, index) => row.UpdateView(rows[index]));
        _scrollList.Refill();
    }
}
