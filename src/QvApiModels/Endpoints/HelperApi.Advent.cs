using QvApiModels.Advent;

namespace QvApiModels.Endpoints;

public static partial class HelperApi
{
    public static readonly Endpoint<AdventFieldPrepareRequest, AdventFieldPrepareResponse> PrepareField =
        new("POST", "/advent/field/prepare");

    public static readonly Endpoint<AdventFieldResultRequest, AdventFieldResultResponse> ResultField =
        new("POST", "/advent/field/result");

    public static readonly Endpoint<AdventFieldContinueRequest, AdventFieldContinueResponse> ContinueField =
        new("POST", "/advent/field/continue");

    public static readonly Endpoint<AdventRaidPrepareRequest, AdventRaidPrepareResponse> PrepareRaid =
        new("POST", "/advent/raid/prepare");

    public static readonly Endpoint<AdventRaidUpdateRequest, AdventRaidUpdateResponse> UpdateRaid =
        new("POST", "/advent/raid/update");

    public static readonly Endpoint<AdventRaidResultRequest, AdventRaidResultResponse> ResultRaid =
        new("POST", "/advent/raid/result");

    public static readonly Endpoint<AdventLobbyRequest, AdventLobbyResponse> GetLobby =
        new("POST", "/advent/lobby");

    public static readonly Endpoint<Nothing, AdventFieldResponse> GetField =
        new("GET", "/advent/field/{0}");

    public static readonly Endpoint<SelectOperationRequest, SelectOperationResponse> SelectOperation =
        new("POST", "/advent/operation/select");

    public static readonly Endpoint<SearchOperationRequest, SearchOperationResponse> SearchOperation =
        new("POST", "/advent/operation/search");

    public static readonly Endpoint<Nothing, AdventAbandonResponse> AbandonOperation =
        new("DELETE", "/advent/operation/abandon/{0}");

    public static readonly Endpoint<Nothing, AdventFieldDeckResponse> GetFieldDecks =
        new("GET", "/advent/deck/field/{0}");

    public static readonly Endpoint<Nothing, AdventRaidDeckResponse> GetRaidDecks =
        new("GET", "/advent/deck/raid/{0}");

    public static readonly Endpoint<AdventScoutingQuestRewardRequest, AdventScoutingQuestRewardResponse> GetScoutingQuestReward =
        new("POST", "/advent/quest/reward");

    public static readonly Endpoint<AdventRankRequest, AdventRankResponse> GetRank =
        new("POST", "/advent/rank/");

    public static readonly Endpoint<AdventRankDetailRequest, AdventRankDetailResponse> GetDetail =
        new("POST", "/advent/rank/detail");

    public static readonly Endpoint<AdventEndRankRequest, AdventEndRankResponse> GetEndRank =
        new("POST", "/advent/rank/end");

    public static readonly Endpoint<AdventSeasonRewardRequest, AdventSeasonRewardResponse> GetSeasonReward =
        new("POST", "/advent/rank/reward");

    public static readonly Endpoint<AdventSeasonRewardsRequest, AdventSeasonRewardsResponse> GetSeasonRewards =
        new("POST", "/advent/rank/rewards");

    public static readonly Endpoint<Nothing, AdventShopResponse> ShopList =
        new("GET", "/advent/store/list");

    public static readonly Endpoint<AncientShopPurchaseRequest, AncientShopPurchaseResponse> AncientShopPurchase =
        new("POST", "/advent/store/purchase/ancient");

    public static readonly Endpoint<AdventShopPurchaseReqeust, AdventShopPurchaseResponse> AdventShopPurchase =
        new("POST", "/advent/store/purchase/advent");
}
