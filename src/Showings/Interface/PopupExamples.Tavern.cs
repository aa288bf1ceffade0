/*
 * Opens the tavern's popups with made-up draws. Where a popup belongs over the tavern, Call opens
 * the page, lays the swipe view over it at one pack and hands that pack back; the popup is then
 * filled with what Guests made. Legends take another path: CallLegends reads the pack from the
 * legend view without opening the page. ShowComing changes the schedule held by the shared
 * DataManager before the page is opened.
 */
using Game.Features.Tavern;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvApiModels.Tavern.Enums;

namespace Showings.Interface;

/// <content>The tavern's draws, without a server: what comes is always the same.</content>
public static partial class PopupExamples
{
    private static Dictionary<PopupId, Action<PopupManager>> Tavern() => new()
    {
        [PopupId.TavernGacha] = static popups => _ = Watch(popups),
        [PopupId.TavernHelperGacha] = static popups => popups.OpenPopup(PopupId.TavernHelperGacha),
        [PopupId.TavernPluralResult] = static popups =>
        {
            // Call comes first, so that the result lies over the tavern and Show gets the same
            // pack at which the swipe view was opened.
            var pack = Call(0);
            popups.OpenPopup(PopupId.TavernPluralResult, popup => ((TavernPluralResultPopup)popup).Show(Guests(), pack, true, static _ => { }));
        },
        [PopupId.TavernHeroRateNotice] = static _ => OpenRate(0),
        [PopupId.TavernPickupRateNotice] = static _ => OpenRate(1),
        [PopupId.TavernHelperRateNotice] = static _ =>
        {
            // The helper is set before OpenRate(2) opens the third pack and its rates. It is the
            // one named by the first row of HelperGachaCustomRepository, so that list must not be
            // empty.
            var tables = GameService.Instance.MetaTableManager;
            ContentBase.OfScene<TavernSwipeContent>().SetSelectedHelperData(tables.HelperRepository.Get(tables.HelperGachaCustomRepository.GetAllList()[0].HelperId));
            OpenRate(2);
        },
        [PopupId.TavernLegendRateNotice] = static popups => popups.OpenPopup(
            PopupId.TavernLegendRateNotice,
            static popup => ((TavernPrizeRateNoticePopup)popup).SetLegend(GameService.Instance.MetaTableManager.LegendGachaTypeRepository.GetValues()[0])),
        [PopupId.TavernSelectHelper] = static _ =>
        {
            // The returned pack is not needed: the call is made for the swipe view, which must
            // stand at the third pack before the choice of helpers is opened.
            Call(2);
            ContentBase.OfScene<TavernSwipeContent>().OpenSelectHelper();
        },
    };

    internal static void ShowGuest(PopupManager popups)
    {
        var pack = Call(0);
        // The range keeps place 0 of Guests, which is a hero and not soul stones, so a single draw
        // shows a whole hero.
        popups.OpenPopup(PopupId.TavernPluralResult, popup => ((TavernPluralResultPopup)popup).Show(Guests()[..1], pack, false, static _ => { }));
    }

    /// <summary>Ten lanterns that brought a legend, their pieces and a present.</summary>
    internal static void ShowLegends(PopupManager popups)
    {
        var (pack, results) = CallLegends();
        popups.OpenPopup(PopupId.TavernPluralResult, popup => ((TavernPluralResultPopup)popup).Show(results, pack, true, static _ => { }));
    }

    internal static async Task WatchLegends(PopupManager popups)
    {
        // Nothing is played unless the popup that comes is a TavernGachaPopup. The cast needs the
        // pack's Draw to be a LegendGachaTypeData; any other type throws.
        var (pack, results) = CallLegends();
        if (await popups.OpenPopupAsync(PopupId.TavernGacha, false) is TavernGachaPopup show) await show.PlayLegendsAsync(results, (QvMetaTable.Tables.LegendGachaTypeData)pack.Draw);
    }

    private static (TavernPack Pack, List<TavernReward> Results) CallLegends()
    {
        // SetPackDatas goes before the first look at Packs, from which both the legend and the
        // returned pack are taken.
        var content = ContentBase.OfScene<TavernLegendGachaContent>();
        content.SetPackDatas();
        var legend = content.Packs[0].Hero!;
        // The pieces and the mileage name the legend as their reason, which ties them to that
        // hero; the diamonds name none and stand alone.
        RewardItem[] came =
        [
            new() { Type = TransactionItemType.Hero, MetaId = legend.Id, Amount = 1 },
            new() { Type = TransactionItemType.Item, MetaId = legend.LegendPieceId, Amount = 10, ReasonType = TransactionItemType.Hero, ReasonMetaId = legend.Id },
            new() { Type = TransactionItemType.Currency, MetaId = Game.Data.InventoryDataManager.MileageId, Amount = 500, ReasonType = TransactionItemType.Hero, ReasonMetaId = legend.Id },
            new() { Type = TransactionItemType.Currency, MetaId = Game.Data.InventoryDataManager.CommonDiaId, Amount = 100 },
        ];
        // Math.Min stretches four rewards over ten places: 0, 1 and 2 take the hero, the pieces
        // and the mileage, and 3 to 9 all take the diamonds. Those seven places share one
        // RewardItem object, so a change to it would show in all of them.
        var results = TavernReward.OfLegends([.. Enumerable.Range(0, 10).Select(i => came[Math.Min(i, 3)])], [LegendGachaGrade.Legend, LegendGachaGrade.Legend, LegendGachaGrade.Legend, LegendGachaGrade.Unique, LegendGachaGrade.Rare]);
        return (content.Packs[0], results);
    }

    /// <summary>Between two guests of the week.</summary>
    internal static void ShowComing(GameService game)
    {
        // The right side is read before anything is assigned, so the open schedules move to the
        // next ones and leave an empty list behind. A second run on the same response would move
        // that empty list and leave both empty.
        var pickUp = game.DataManager.Tavern.ScheduleResponse!.PickUp!;
        (pickUp.NextSchedules, pickUp.OpenSchedules) = (pickUp.OpenSchedules, []);
        Call(1);
    }

    /// <summary>Opens the tavern with one of its calls.</summary>
    internal static TavernPack Call(int index)
    {
        // Packs is read after the page has been opened. The index counts from zero, and one
        // outside Packs throws at the return.
        PageExamples.All[PageId.Tavern](GameService.Instance);
        var packs = ContentBase.OfScene<TavernContent>().Packs;
        PageExamples.OpenBelow(() => ContentBase.OfScene<TavernSwipeContent>().Open(packs, index));
        return packs[index];
    }

    private static async Task Watch(PopupManager popups)
    {
        if (await popups.OpenPopupAsync(PopupId.TavernGacha, false) is TavernGachaPopup show) await show.PlayAsync(Guests(), true);
    }

    private static void OpenRate(int index)
    {
        Call(index);
        ContentBase.OfScene<TavernSwipeContent>().OpenRate();
    }

    private static List<TavernReward> Guests()
    {
        // Places 0 to 9 are read below, so at least ten units must have a soul stone.
        var units = GameService.Instance.MetaTableManager.UnitRepository.GetValues().Where(static unit => unit.SoulStoneId > 0).ToList();
        // The amount is the Value of the fourth unit's soul stone, the same unit that the mileage
        // at place 3 names as its reason.
        int mileage = GameService.Instance.MetaTableManager.ItemRepository.Get(units[3].SoulStoneId)!.Value;
        // Place 3 is mileage, places 1, 4 and 7 are soul stones, and the other six are heroes. The
        // stones' total is i % 4 + 1, which gives 2, 1 and 4, so the three show different
        // progress.
        return TavernReward.OfHeroes([.. Enumerable.Range(0, 10).Select(i => i == 3
            ? new RewardItem { Type = TransactionItemType.Currency, MetaId = 9100020, Amount = mileage, ReasonType = TransactionItemType.Hero, ReasonMetaId = units[i].Id }
            : i % 3 == 1
            ? new RewardItem { Type = TransactionItemType.Item, MetaId = units[i].SoulStoneId, Amount = 1, TotalAcquiredCount = i % 4 + 1, ReasonType = TransactionItemType.Hero, ReasonMetaId = units[i].Id }
            : new RewardItem { Type = TransactionItemType.Hero, MetaId = units[i].Id, Amount = 1 })]);
    }
}
