using Game.Data;
using Game.Ui.Rows.Rewards;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Lobby;

/// <content>Where the things come from that heroes grow on, or that one plays with.</content>
public sealed partial class LobbyScene
{
    private const int Dust = 9100001, Soul = 9100003, FirstOre = 9100021, PassiveStone = 9100024, Invitation = 9100025;

    /// <summary>The name of the place where one gets more of a thing, and the way there. Null for what has no place of its own.</summary>
    public (string StrPlace, Action Go)? FindSource(RewardListItem.RewardListItemData thing)
    {
        if (thing is CurrencyListItem.CurrencyListItemData) return thing.MetaId switch
        {
            // The road pays only for a new stage, which whoever lacks these may not win.
            InventoryDataManager.GoldId or Dust or Soul => IsPaidByMarket(thing.MetaId)
                ? ("Fleamarket_Title", () => InvokeShortCut(Inv_MarketLobby, null))
                : ("Contents_Title_Campaign", () => OnSelectCampaign(true)),
            Invitation => ("Contents_Title_Inbox", OnSelectMail),
            >= FirstOre and <= PassiveStone => ("Contents_Title_Tower", () => InvokeShortCut(Inv_TowerLobby, null)),
            _ => null,
        };
        return thing.ItemData?.Category switch
        {
            ItemCategory.SoulStone or ItemCategory.LegendPiece => ("Territory_Title_Tavern", () => InvokeShortCut(Inv_SummonLobby, null)),
            ItemCategory.SkillBook or ItemCategory.Boost => ("Territory_Title_Shop", () => InvokeShortCut(Inv_ShopNormal, null)),
            _ => null,
        };
    }

    /// <summary>Soul dust comes in later than gold and glim dust.</summary>
    private static bool IsPaidByMarket(int currencyId) => DataManager.ContentUnlock.IsOpen(ContentsType.FleaMarket)
        && MetaTableManager.CampaignRepository.Get(DataManager.Campaign.ClearedStage?.StageId ?? 0) is { } stage
        && MetaTableManager.RewardCustomRepository.GetCurrencies(stage.AutoRewardId).Exists(pay => pay.Id == currencyId);
}
