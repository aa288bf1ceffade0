using Game.Data;
using Game.Features.Tavern;
using Game.Ui.Rows.Rewards;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Lobby;

/// <content>Where the things come from that heroes grow on, or that one plays with.</content>
public sealed partial class LobbyScene
{
    private const int Dust = 9100001, Soul = 9100003, Ore = 9100021, Ingot = 9100022, Whetstone = 9100023, FickleStone = 9100024, Invitation = 9100025;

    /// <summary>The name of the place where one gets more of a thing, and the way there. Null for what has no place of its own.</summary>
    public (string StrPlace, Action Go)? FindSource(RewardListItem.RewardListItemData thing)
    {
        // Whoever can take it out of a box need not go anywhere else.
        if (FindWayToBox(thing.MetaId) is { } way) return ("Contents_Title_Inventory", () => InvokeShortCut(way, null));
        if (thing is CurrencyListItem.CurrencyListItemData) return thing.MetaId switch
        {
            // The road pays only for a new stage, which whoever lacks these may not win.
            InventoryDataManager.GoldId or Dust or Soul => IsPaidByMarket(thing.MetaId)
                ? ("Fleamarket_Title", () => InvokeShortCut(Inv_MarketLobby, null))
                : ("Contents_Title_Campaign", () => OnSelectCampaign(true)),
            Invitation => ("Contents_Title_Inbox", OnSelectMail),
            FickleStone => ("Shop_Mileage", TavernContent.OnSelectMileageShop),

            // The tower pays these once a season, for a floor's stars. Whoever has won the whole road has most of them.
            Ore or Ingot when DataManager.Campaign.IsClearedMaxChapterStage => ("Contents_Title_Sky_Island", () => InvokeShortCut(Inv_SkyIslandLobby, null)),
            Ore or Ingot or Whetstone => ("Contents_Title_Tower", () => InvokeShortCut(Inv_TowerLobby, null)),
            _ => null,
        };
        return thing.ItemData?.Category switch
        {
            ItemCategory.SoulStone => ("Territory_Title_Tavern", () => InvokeShortCut(Inv_SummonLobby, null)),
            ItemCategory.LegendPiece => ("Tavern_Legends", () => InvokeShortCut(Inv_MoveLegendGacha, null)),
            ItemCategory.SkillBook or ItemCategory.Boost => ("Territory_Title_Shop", () => InvokeShortCut(Inv_ShopNormal, null)),
            _ => null,
        };
    }

    /// <summary>The way to what lies in the bag and lets one choose this thing or hero.</summary>
    public static string? FindWayToBox(int metaId) => DataManager.Inventory.GetItems()
        .Where(item => item.Count > 0 && MetaTableManager.ConsumableSelectRepository.Find(item.ItemMetaId)?.Any(choice => choice.RewardId == metaId) == true)
        .Select(static box => $"{Inv_InventoryUse}{box.ItemMetaId}").FirstOrDefault();

    /// <summary>Soul dust comes in later than gold and glim dust.</summary>
    private static bool IsPaidByMarket(int currencyId) => DataManager.ContentUnlock.IsOpen(ContentsType.FleaMarket)
        && MetaTableManager.CampaignRepository.Get(DataManager.Campaign.ClearedStage?.StageId ?? 0) is { } stage
        && MetaTableManager.RewardCustomRepository.GetCurrencies(stage.AutoRewardId).Exists(pay => pay.Id == currencyId);
}
