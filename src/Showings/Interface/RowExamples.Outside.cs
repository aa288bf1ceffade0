/*
 * Makes sample rows for expeditions, fates, the challenge tower and attendance, paired with their
 * UI paths. Slot builds an expedition in a given state with its remaining time, and Finds supplies
 * the reward cells for it and for the popup list. Elsewhere the table rows are combined with flags
 * worked out from the index, so that one list runs through several states. Times are taken from
 * the clock while the iterator is read.
 */
using Game.Features.Expeditions;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Expeditions;
using Game.Ui.Rows.Fates;
using Game.Ui.Rows.Rewards;
using Game.Ui.Rows.Towers;
using QvApiModels.Expedition.Enums;
using QvApiModels.Hero;
using static Game.Services.Util;
using Kind = Game.Ui.Rows.Rewards.RewardListItem.RewardType;

namespace Showings.Interface;

/// <content>Expeditions, fates, the tower and attendance.</content>
public static partial class RowExamples
{
    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Expeditions()
    {
        // Expedition and Reset appear twice, once with time left (5000 seconds is 1:23:20) and
        // once with none, to show both sides of the countdown's end.
        yield return ("UI/Rows/Expedition/ExpeditionListItem",
            [Slot(ExpeditionState.Ready, 0), Slot(ExpeditionState.Expedition, 5000), Slot(ExpeditionState.Expedition, 0), Slot(ExpeditionState.Reset, 500), Slot(ExpeditionState.Reset, 0)]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> ExpeditionThings()
    {
        var entries = Tables.ExpeditionDiaryRepository.GetValues();
        // The first two entries are followed by the first two that have a reward, so both kinds
        // are likely to appear. An entry that meets both conditions is listed twice.
        yield return ("UI/Rows/Expedition/ExpeditionDiaryListItem",
            [.. entries.Take(2).Concat(entries.Where(static row => row.RewardId > 0).Take(2)).Select(static row => new ExpeditionDiaryListItem.ExpeditionDiaryListItemData { Data = row, IconMetaId = 1005 })]);
        // Just the second row carries a diary entry; the others have null there.
        yield return ("UI/Rows/Expedition/ExpeditionResultListItem",
            [.. entries.Take(4).Select(static (row, i) => new ExpeditionResultListItem.ItemData { ListItemData = Reward(Kind.Currency, 9100000, 200), Data = i == 1 ? row : null, IconMetaId = 1003 })]);
        yield return ("UI/Rows/Expedition/ExpeditionRewardListItem", [.. Finds(ExpeditionRewardListItem.ViewType.Popup).Take(5)]);
        yield return ("UI/Rows/Expedition/ExpeditionDeckHeroListItem",
            [.. Heroes().Take(3).Select(static (hero, i) => new ExpeditionDeckHeroListItem.ExpeditionDeckHeroListItemData(hero, 0, i == 1, i))]);
        yield return ("UI/Rows/Expedition/ExpeditionDeckHelperListItem",
            [.. Tables.HelperRepository.GetValues().Take(3).Select(static (row, i) => new ExpeditionDeckHelperListItem.ExpeditionDeckHelperListItemData(row, i == 2, i) { IsSelect = i == 1 })]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Fates()
    {
        var fates = Tables.FateRepository.GetValues();
        var steps = Tables.FateLvRepository.GetValues();
        yield return ("UI/Rows/Fate/FateListItem",
            [.. fates.Take(2).Select(static (row, i) => new FateListItem.ItemData(row, new FateInfo { FateLvCount = 2, RewardCount = i, FateLvData = [new(), new(), new(), new(), new()] }, i))]);
        // The flags overlap on purpose of coverage: rows 0 and 1 have StateAble alone, row 2 has
        // both and row 3 has RewardAble alone.
        yield return ("UI/Rows/Fate/FateDetailListItem",
        [
            .. steps.Take(4).Select(static (row, i) => new FateDetailListItem.ItemData(
                new FateLvInfo { Id = row.Id, StateAble = i < 3, RewardAble = i > 1, FateActivate = [new() { FateActivateValue = 3 }, new() { FateActivateValue = 4 }] }, i == 1, i)),
        ]);
        // Places without a hero have id 0 and are removed before numbering, so ids 5, 0, 7 would
        // give indexes 0 and 1 with no gap.
        yield return ("UI/Rows/Fate/FateDetailSlotListItem", [.. fates[0].HeroIds.Where(static hero => hero.HeroId > 0).Select(static (hero, i) => new FateDetailSlotListItem.ItemData(hero.HeroId, i))]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Tower()
    {
        // A dummy row heads the list, then the stages go down: 42 is off, 41 is on but not
        // cleared, and 40 is cleared with both stars.
        yield return ("UI/Rows/Tower/ChallengeTowerListItem",
        [
            new ChallengeTowerListItem.ChallengeTowerListItemData { IsTopDummy = true, IsFirstTopDummy = true },
            .. Enumerable.Range(0, 3).Select(static i => new ChallengeTowerListItem.ChallengeTowerListItemData
            {
                Stage = 42 - i, IsOn = i > 0, IsCleared = i > 1, Star1On = i > 1, Star2On = i > 1, MaxScore = 18_400, RewardListItemData = Reward(Kind.Currency, 9100000, 2000),
            }),
        ]);
        // The second floor sets no reward list at all, which covers a row whose rewards were left
        // at the default.
        yield return ("UI/Rows/Tower/ChallengeTowerMainRewardListItem",
        [
            new ChallengeTowerMainRewardListItem.ItemData { Floor = 10, RewardListItemDatas = [.. Tables.CurrencyRepository.GetValues().Take(6).Select(static row => Reward(Kind.Currency, row.Id, 10))] },
            new ChallengeTowerMainRewardListItem.ItemData { Floor = 20 },
        ]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Attendance()
    {
        var days = Tables.EventMonthlyAttendanceRewardRepository.GetValues();
        // The first two days are already rewarded, the third can be claimed and the fourth is not
        // yet possible.
        yield return ("UI/Rows/Event/AttendListItem",
            [.. days.Take(4).Select(static (row, i) => new AttendListItem.AttendListItemData(row, i) { IsRewarded = i < 2, IsPossibleReward = i < 3 })]);
        // Stays a lazy query, so the Take(1) below stops checking days at the first one whose main
        // reward is a hero.
        var hero = days.Where(static row => UIUtils.GetMainRewardItemData(row.RewardId, 0) is RewardHeroListItem.RewardHeroListItemData);
        // A hero day comes first, then the seventh and eighth days. The flag goes by position:
        // with a hero day found it marks the seventh, and without one the list has two rows and it
        // marks the eighth.
        yield return ("UI/Rows/Event/AttendListItemLarge",
            [.. hero.Take(1).Concat(days.Skip(6).Take(2)).Select(static (row, i) => new AttendListItemLarge.AttendListItemLargeData(row, i) { IsPossibleReward = i == 1 })]);
    }

    private static ExpeditionListItem.ExpeditionListItemData Slot(ExpeditionState state, int seconds)
    {
        // The state's number doubles as the table position, so both slots in one state show the
        // same expedition, and the table must reach the highest state used.
        var row = Tables.ExpeditionRepository.GetValues()[(int)state];
        return new ExpeditionListItem.ExpeditionListItemData
        {
            MetaData = row,
            State = state,
            Time = GetCurrentTimeStamp() + seconds,
            ListItemDatas = [.. Finds(ExpeditionRewardListItem.ViewType.Page).Take(2)],
            PortraitListItemData = new HelperPortraitListItem.HelperPortraitListItemData(0, row.ExpeditionClientHelper),
        };
    }

    /// <summary>
    /// Rewards are those of the first expedition whichever slot asks for them; only the view
    /// changes between Page and Popup.
    /// </summary>
    private static IEnumerable<ExpeditionRewardListItem.ItemData> Finds(ExpeditionRewardListItem.ViewType view) =>
        ExpeditionContent.CellsOf(Tables.ExpeditionRewardRepository.Get(Tables.ExpeditionRepository.GetValues()[0].ExpeditionRewardId), view);
}
