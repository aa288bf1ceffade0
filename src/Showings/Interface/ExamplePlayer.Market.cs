/*
 * Puts the player's stalls and a running auto-collection into the flea market manager, with the
 * stage, rewards and customers looked up in the meta tables. Both depend on the one minutes
 * argument: 0 leaves no stalls and passes null for the collection.
 */
using Game.Shell;
using QvApiModels.Common;
using QvApiModels.FleaMarket;

namespace Showings.Interface;

/// <content>The player's stalls, and what has come in.</content>
internal static partial class ExamplePlayer
{
    private const int Minute = 60_000;

    /// <param name="minutes">For how long the stall has been open; 0 for none at all.</param>
    public static void FillMarket(GameService game, int minutes = 134)
    {
        var (tables, market) = (game.MetaTableManager, game.DataManager.FleaMarket);
        Stall[] stalls = minutes == 0 ? [] : [new Stall { Id = 1, Level = 1, IsMain = true }, new Stall { Id = 2, Level = 1 }];
        // With no stalls the main stall is null and the dictionary empty. Otherwise stall 1 is the
        // main one because it comes first in the array.
        market.SetStallResponse(new GetStallResponse { MainStall = stalls.FirstOrDefault(), Stalls = stalls.ToDictionary(static stall => stall.Id) });
        var stage = tables.CampaignRepository.GetValues()[25];
        long now = Game.Services.Util.GetCurrentTimeStampMilliseconds();
        // The collection spans 600 minutes, so the default 134 puts its start 134 minutes back and
        // its completion 466 ahead. One clock reading serves all three times, which keeps them in
        // step.
        market.UpdateAutoCollectionInfo(minutes == 0 ? null : new AutoCollection
        {
            StartedAt = now - ((long)minutes * Minute),
            CompletedAt = now + ((600L - minutes) * Minute),
            ServerTime = now,
            StageId = stage.Id,
            AcquiresStall = tables.RewardCustomRepository.GetCurrencies(stage.AutoRewardId)
                .ConvertAll(rate => new RewardItem { Type = TransactionItemType.Currency, MetaId = rate.Id, Amount = market.GetIncome(rate.Amount, minutes) }),
            AcquiresCustomerPublics = tables.FleaMarketCustomerRepository.GetPublicDatas().ToDictionary(
                static customer => customer.Id,
                customer => new List<RewardItem> { new() { Type = TransactionItemType.Item, MetaId = tables.ItemRepository.ItemDatas[customer.Id * 9].Id, Amount = customer.Id } }),
        });
    }
}
