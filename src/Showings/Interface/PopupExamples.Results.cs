/*
 * Fills the popups that follow a battle, from victory and defeat to league promotion and the
 * player's level-up. Troop and Spoils make up the heroes and rewards that the entries share, and
 * Win lays out a victory for both the campaign and the tower. Popups are filled inside the
 * callback given to OpenPopup, after a cast to their own type. Several entries first overwrite the
 * shared user, league lobby or game mode, and these changes stay after the popup is gone.
 */
using Game.Battle.Results;
using Game.Data;
using Game.Shell;
using Game.Ui.Levelups;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvApiModels.Hero;
using QvApiModels.Member;
using QvMetaTable.Defines;
using LeagueType = QvApiModels.League.LeagueType;

namespace Showings.Interface;

/// <content>What comes after a battle.</content>
public static partial class PopupExamples
{
    /// <summary>
    /// The victory view and the level-up both start from this level, so the latter announces 43.
    /// </summary>
    private const int Level = 42;

    /// <summary>Five heroes, of whom two have come further.</summary>
    private static List<HeroInventoryUnitWithCostume> Troop =>
    [
        .. GameService.Instance.MetaTableManager.UnitRepository.GetValues().DistinctBy(static row => row.ResourceId).Take(5)
            .Select(static (row, i) => new HeroInventoryUnitWithCostume { Id = i + 1, UnitMetaId = row.Id, Level = 20 + i, IsAwaken = i > 2 }),
    ];

    /// <summary>
    /// Gold, free diamonds and up to four items that the inventory displays, in amounts of 1, 4, 7
    /// and 10. A new list is built at each read, so a caller may change its own without touching
    /// another's.
    /// </summary>
    internal static List<RewardItem> Spoils =>
    [
        new() { Type = TransactionItemType.Currency, MetaId = InventoryDataManager.GoldId, Amount = 2400 },
        new() { Type = TransactionItemType.Currency, MetaId = InventoryDataManager.FreeDiaId, Amount = 20 },
        .. GameService.Instance.MetaTableManager.ItemRepository.ItemDatas.Where(static item => item.IsDisplayInventory).Take(4)
            .Select(static (item, i) => new RewardItem { Type = TransactionItemType.Item, MetaId = item.Id, Amount = (i * 3) + 1 }),
    ];

    /// <summary>
    /// Initialises the popup by hand before the fail view is set, and adds the retry button and the
    /// explanation on top of that view.
    /// </summary>
    internal static void ShowDefeat(PopupManager popups) => popups.OpenPopup(PopupId.IngameResult, static popup =>
    {
        var result = (IngameResultPopup)popup;
        result.OnInitialize();
        result.SetFailView(Troop);
        result.AddRetryBtn(20, null);
        result.ExplainSoftHits();
    });

    /// <summary>
    /// The same popup as a campaign victory; the tower mode makes Win add the stars and their
    /// goals.
    /// </summary>
    internal static void ShowFloor(PopupManager popups) => popups.OpenPopup(PopupId.IngameResult, static popup => Win((IngameResultPopup)popup, GameMode.Challenge_Tower));

    private static Dictionary<PopupId, Action<PopupManager>> Results() => new()
    {
        [PopupId.IngameResult] = static popups => popups.OpenPopup(PopupId.IngameResult, static popup => Win((IngameResultPopup)popup, GameMode.Campaign)),
        [PopupId.IngameGuildWarResult] = static popups => popups.OpenPopup(PopupId.IngameGuildWarResult, static popup =>
            ((IngameGuildWarResultPopup)popup).UpdateView(new() { IsClear = true, VictoryPoints = 120 }, Troop)),
        [PopupId.IngameTopHonorResult] = static popups => popups.OpenPopup(PopupId.IngameTopHonorResult, static popup =>
            ((IngameTopHonorResultPopup)popup).UpdateView(TopHonorType.TopHonorLeague, win: false, -12, Troop)),
        [PopupId.IngameLeagueResult] = static popups => popups.OpenPopup(PopupId.IngameLeagueResult, static popup =>
        {
            // The league view is given only the outcome, the troop and a close action, so the
            // lobby with its wins and remaining challenges is stored before UpdateView.
            GameService.Instance.DataManager.League.SetLeagueLobby(new() { LeagueUser = new() { LeagueType = LeagueType.MASTER, WinCount = 2, RemainChallengeCount = 3 }, ChampionWinCount = 4, FreeChallengeAmount = 5 });
            ((IngameLeagueResultPopup)popup).UpdateView(isWin: true, Troop, popup.Close);
        }),
        [PopupId.IngameLeaguePromote] = static popups => popups.OpenPopup(PopupId.IngameLeaguePromote, static popup =>
            ((IngameLeaguePromotePopup)popup).UpdateView(LeagueType.GOLD, Troop, popup.Close)),
        [PopupId.IngameRepeatBattleSetting] = static _ =>
        {
            // The mode is chosen first, so that the settings open for the campaign and not for
            // whatever was played last.
            GameService.Instance.DataManager.GameMode.SetGameMode(GameMode.Campaign);
            GameService.Instance.RepeatBattleService.OpenSettingPopupOnDeckSetup();
        },
        [PopupId.CommonUserLevelup] = static popups =>
        {
            // Reuses the component if the popup manager's object already carries one, so repeated
            // openings don't pile up copies.
            var levelup = popups.GameObject.GetOrAdd<UserLevelupContent>();
            // Leaves out the gold at index 0 and takes the diamonds and the first two items.
            // GetRange throws if Spoils has fewer than four entries, so at least two displayable
            // items must exist.
            levelup.SetReward(Spoils.GetRange(1, 3), [new() { Type = TransactionItemType.Ap, PrevCapacity = 101, CurrentCapacity = 102 }], Level + 1);
            levelup.OnStartContent();
        },
    };

    private static void Win(IngameResultPopup result, GameMode mode)
    {
        // Replaces the whole stored user, not just the level, before the popup is initialised.
        GameService.Instance.DataManager.User.User = new User { Level = Level };
        result.OnInitialize();
        result.SetClearView(mode, Spoils, 2000003, 2000004);
        if (mode == GameMode.Challenge_Tower)
        {
            // Two of the three stars are won, in keeping with the 2 that SetWinSpine gets for the
            // tower below; the campaign gets 3.
            result.SetClearStars(true, false, true);
            result.SetStarGoals(2100003);
        }

        result.SetWinSpine(Troop, mode == GameMode.Challenge_Tower ? 2 : 3);
        // Runs from 42.4 to 42.74, so the experience grows without crossing into the next level.
        result.SetUserExp(Level + 0.4f, Level + 0.74f, null);
    }
}
