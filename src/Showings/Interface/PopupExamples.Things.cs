/*
 * Opens popups about rewards, items, prices, settings and guides, with data taken from the game's
 * tables and the example player. Some are opened straight through the PopupManager with rewards
 * from Gains or Box. Others need a screen beneath them: Setting, OpenLetter and UseFromBag first
 * open the page with PageExamples.OpenBelow, then fetch its content and do there what a tap would
 * do. Two of the paths step the FrameLoop themselves until the popup is there, so that the example
 * does not return before it.
 */
using Game.Data;
using Game.Features.Account;
using Game.Features.Bag;
using Game.Features.Chat;
using Game.Features.Options;
using Game.Features.Players;
using Game.Features.Postbox;
using Game.Platform;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvApiModels.FleaMarket;
using QvApiModels.Member;
using QvEngine;
using QvMetaTable.Defines;

namespace Showings.Interface;

/// <content>Rewards, things, prices and guides.</content>
public static partial class PopupExamples
{
    /// <summary>
    /// The key of the ApCurrencyRepository row that the ChargeAp example offers; the lookup there
    /// is taken to succeed.
    /// </summary>
    private const int HonourKeys = 9110007;

    /// <summary>
    /// Building the dictionary opens nothing and reads no table. Texts, tables and player data are
    /// fetched when an entry is run, so the game service must be ready by then and not before.
    /// </summary>
    private static Dictionary<PopupId, Action<PopupManager>> Things() => new()
    {
        [PopupId.CommonReward] = static popups => popups.OpenRewardPopup(Gains(7)),
        [PopupId.CommonReward2] = static popups => popups.OpenRewardPopupWithMessage(
            LocalText.GetString("Guild_Attendance_Yesterday"), LocalText.GetString("Guild_Attendance_Posted"), Gains(2)),
        [PopupId.CommonHighReward] = static popups => popups.OpenHighRewardPopup(
            LocalText.GetString("Popup_Common_Reward_Title"), LocalText.GetString("Tower_Desc_Body_03"), Gains(30)),
        [PopupId.CommonRewardList] = static popups => popups.OpenPreviewRewardListPopup(Gains(6)),
        [PopupId.CommonItemInfo] = static popups => popups.OpenItemInfoPopup(Box(ItemPopupType.ConsumableBox)),
        [PopupId.CommonConsumableBox] = static popups => popups.OpenConsumableBoxPopup(1, Box(ItemPopupType.ConsumableBox)),
        [PopupId.CommonBoxItemInfo] = static popups => popups.OpenBoxItemInfoPopup(Box(ItemPopupType.ConsumableSelectBox)),
        [PopupId.CommonCurrency] = static popups => popups.OpenMessageCurrencyPopup_ConfirmCancel(
            "Unexpected Friends", "Let the expedition leave at once?", InventoryDataManager.FreeDiaId, 300),
        [PopupId.CommonCurrency2] = static popups => popups.OpenMessageCurrencyPopup2_ConfirmCancel(
            InventoryDataManager.GoldId, InventoryDataManager.FreeDiaId, 80000, 1500, "Wake Nyx", "Awaken Nyx and learn Moonstep?", "Awaken"),
        [PopupId.CommonGuide] = static popups => popups.OpenGuidePopup(new GuidePopup.GuideData(
            LocalText.GetString("Tower_Desc_Title_Main"),
            [.. Enumerable.Range(1, 3).Select(static i => LocalText.GetString($"Tower_Desc_Title_0{i}"))],
            [.. Enumerable.Range(1, 3).Select(static i => LocalText.GetString($"Tower_Desc_Body_0{i}"))])),
        [PopupId.InventoryItemUse] = static _ => UseFromBag(ItemPopupType.Use),
        [PopupId.InventoryItemSelect] = static _ => UseFromBag(ItemPopupType.ConsumableSelectBox),
        [PopupId.InventoryItemUseFastAuto] = static _ => UseFromBag(ItemPopupType.FastAutoReward),
        [PopupId.InboxReward] = static _ => OpenLetter(static letter => letter.Rewards.Count > 2),
        [PopupId.InboxText] = static _ => OpenLetter(static letter => letter.Rewards.Count == 0),
        [PopupId.SettingLanguage] = static _ => Setting(static settings => settings.ShowLanguageSettingPopup()),
        [PopupId.SettingDiamonds] = static _ => Setting(static settings => settings.ShowDiamondPopup()),
        [PopupId.SettingBlock] = static _ => Setting(static settings => settings.ShowBlockSettingPopup()),
        [PopupId.UserAccountConflict] = static _ =>
            ContentBase.OfScene<AccountConflictContent>().Ask(SnsProvider.Facebook, new(), 1, new User { Nickname = "Captain Juno", Level = 42 }),
        [PopupId.CommonUserInfo] = static popups => popups.OpenUserInfoPopup(GameService.Instance.DataManager.User.Profile!),
        [PopupId.CommonUserBlackList] = static popups => popups.OpenPopup(
            PopupId.CommonUserBlackList, static popup => _ = ((CommonUserBlackListPopup)popup).ShowAsync(GameService.Instance.DataManager.User.Profile!)),
        [PopupId.UserPower] = static popups => popups.OpenPopup(
            PopupId.UserPower, static popup => ((UserPowerPopup)popup).SetData(GameService.Instance.DataManager.User.GetUserPowers())),
        [PopupId.ChargeAp] = static popups => popups.OpenChargeApPopup(new ApCharge(
            ApDataManager.ApItemInfo.GetApChargeTitle(GameMode.TopHonorLeague),
            ApDataManager.ApItemInfo.GetApChargeMainDesc(GameMode.TopHonorLeague, ChargeApOpenType.NotEnough),
            ApDataManager.ApItemInfo.GetApChargeSubDesc(GameMode.TopHonorLeague),
            GameService.Instance.MetaTableManager.ApCurrencyRepository.Get(HonourKeys)!, 3, 1, 3, 1, 1)),
        [PopupId.ChargeDia] = static popups => popups.OpenChargeDiaPopup(3),
        [PopupId.AdSee] = static popups => popups.OpenPopup(PopupId.AdSee),
        [PopupId.CommonHelperInfo] = static popups =>
        {
            // The popup opens over several frames, and nothing else steps the loop while this
            // lambda runs, so it steps the frames itself. A task that fails or is cancelled counts
            // as completed too and ends the loop.
            var opening = popups.OpenCommonHelperInfoPopup(GameService.Instance.MetaTableManager.HelperRepository.GetValues()[4], false);
            while (!opening.IsCompleted) FrameLoop.Step();
        },
        [PopupId.IngameGuide] = static popups => popups.OpenPopup(
            PopupId.IngameGuide, static popup => ((CommonImageGuidePopup)popup).ShowImageGuide(CommonImageGuidePopup.Find("ImageGuideData_Battle")!)),
        [PopupId.CommonImageGuide] = static _ => Game.Ui.Widgets.ImageGuideOpenButton.OpenImageGuidePopup("ImageGuideData_Guild_Attendance"),
    };

    private static void Setting(Action<SettingContent> open)
    {
        // The page must be open before its content is asked to show a popup, as the popup belongs
        // over the settings.
        PageExamples.OpenBelow(PageId.Setting);
        open(ContentBase.OfScene<SettingContent>());
    }

    private static void OpenLetter(Func<InboxLetter, bool> which)
    {
        var game = GameService.Instance;
        // The inbox is opened before Letters is read. First throws when no letter that was already
        // read fits the condition: InboxReward wants three rewards or more and InboxText none at
        // all, so a letter with one or two serves neither.
        PageExamples.OpenBelow(PageId.Inbox);
        var postbox = ContentBase.OfScene<InboxContent>();
        postbox.OnSelectRead(postbox.Letters.First(letter => letter.IsRead && which(letter)));
    }

    /// <summary>Taps the first thing of that kind in the bag.</summary>
    private static void UseFromBag(ItemPopupType type)
    {
        var game = GameService.Instance;
        // The bag is opened with a flea market stall and an automatic collection already in place:
        // the first stall of its table and the sixth campaign stage. Both are written into the
        // shared DataManager and stay there after the popup is closed.
        var market = game.DataManager.FleaMarket;
        market.UpdateMainStalls(new Stall { Id = game.MetaTableManager.FleaMarketStallRepository.GetValues()[0].Id });
        market.UpdateAutoCollectionInfo(new AutoCollection { StageId = game.MetaTableManager.CampaignRepository.GetValues()[5].Id });
        // Stall and collection are set before this line, so the bag finds them when it opens.
        PageExamples.OpenBelow(PageId.Inventory);
        var bag = ContentBase.OfScene<InventoryContent>();
        // First throws if the player owns nothing of this kind, so the example player's bag must
        // hold one for each type asked for above. The loop after it steps frames until some popup
        // is on top; one that was open before would end it at once.
        bag.OnOpenItemPopup(bag.InvnetoryItemListDatas.First(stack => stack.PopupType == type));
        while (game.PopupManager.GetTopPopup() == null) FrameLoop.Step();
    }

    /// <summary>Money and things, and among them what was made from a hero whom the player has already.</summary>
    private static List<RewardListItem.RewardListItemData> Gains(int count)
    {
        // Two rewards are fixed and count - 2 come from the items that the inventory displays.
        // Gains(7) adds five, with amounts i * i + 1, that is 1, 2, 5, 10 and 17, so that small
        // and larger numbers stand side by side. Gains(2) adds none, and a smaller count still
        // gives the two. If the table has fewer items, the list is just shorter.
        var tables = GameService.Instance.MetaTableManager;
        // The fourth unit serves twice, for its soul stone and as the reason for it, so the two
        // must come from the same row.
        var hero = tables.UnitRepository.GetValues()[3];
        return UIUtils.GetRewardList([
            new RewardItem { Type = TransactionItemType.Currency, MetaId = InventoryDataManager.FreeDiaId, Amount = 300 },
            new RewardItem { Type = TransactionItemType.Item, MetaId = hero.SoulStoneId, Amount = 20, ReasonType = TransactionItemType.Hero, ReasonMetaId = hero.Id },
            .. tables.ItemRepository.ItemDatas.Where(static item => item.IsDisplayInventory).Take(count - 2)
                .Select(static (item, i) => new RewardItem { Type = TransactionItemType.Item, MetaId = item.Id, Amount = (i * i) + 1 }),
        ]);
    }

    private static RewardListItem.RewardListItemData Box(ItemPopupType type)
    {
        // Takes the first item in the tables with this popup type, whether or not the player owns
        // it, unlike UseFromBag, which looks in the bag. A type without any item throws.
        var item = GameService.Instance.MetaTableManager.ItemRepository.ItemDatas.First(item => item.PopupType == type);
        return UIUtils.GetRewardData(TransactionItemType.Item, item.Id, 6, 0)!;
    }
}
