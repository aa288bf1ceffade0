using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Inventory.Private;

namespace LocalServer;

/// <content>The only two ways in which a player's possessions change. Both write the ledger.</content>
internal sealed partial class Player
{
    /// <summary>Takes a price and returns the answer's <c>Consumes</c>. Refuses the call when anything of it is lacking.</summary>
    public List<RewardItem> Pay(TransactionReason reason, params IEnumerable<Goods> price) => Pay(reason, 0, price);

    /// <summary>The same, with the feature's own result code for "not enough".</summary>
    public List<RewardItem> Pay(TransactionReason reason, int lackCode, params IEnumerable<Goods> price) =>
        new Payment(this, reason, lackCode).Take(price);

    /// <summary>Gives goods. What the player has already turns into something else, and experience brings its levels.</summary>
    public Receipt Grant(TransactionReason reason, params IEnumerable<Goods> goods) => new Delivery(this, reason).Give(goods);

    /// <summary>Gives a row of reward_data; 0 gives nothing.</summary>
    public Receipt GrantReward(TransactionReason reason, int rewardId, long times = 1) => Grant(reason, Goods.OfReward(call.Tables, rewardId, times));
}
