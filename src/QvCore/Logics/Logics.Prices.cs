using QvCore.Models;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvCore.Logics;

/// <content>Prices that grow with each use, and those of not waiting.</content>
public static partial class Logics
{
    /// <summary>Each takes how often the player has bought the same before. Null means that there is no further one.</summary>
    public static class Prices
    {
        /// <summary>Filling a shop's stand anew. The last price stays.</summary>
        public static Price? GetShopRenewal(ShopRenewCostRepository costs, ShopData shop, int renewals)
        {
            if (renewals >= shop.RenewMaxCount) return null;
            ShopRenewCostData cost = costs.GetOrThrow(shop.RenewCostValueId);
            int[] amounts =
            [
                cost.RenewCount01, cost.RenewCount02, cost.RenewCount03, cost.RenewCount04, cost.RenewCount05,
                cost.RenewCount06, cost.RenewCount07, cost.RenewCount08, cost.RenewCount09, cost.RenewCount10,
            ];
            return Price.Currency(shop.RenewCostId, amounts[Math.Min(renewals, amounts.Length - 1)]);
        }

        /// <summary>Going on with a lost battle.</summary>
        public static Price? GetContinue(GameModeData mode, int continues) =>
            mode.CanContinue && continues < mode.ContinueCurrencyIds.Length && mode.ContinueCurrencyIds[continues].Id > 0
                ? Price.Currency(mode.ContinueCurrencyIds[continues].Id, mode.ContinueCurrencyAmounts[continues].Amount)
                : null;

        /// <summary>A battle of the league beyond the free ones of the day.</summary>
        public static Price? GetLeagueChallenge(LeagueWarAddChanceRepository chances, LeagueWarData league, int bought) =>
            league.CanAddChance && chances.GetValues().LastOrDefault(row => row.AddChanceCount == bought + 1 || (row.IsMaintain && row.AddChanceCount <= bought)) is { } row
                ? Price.Currency(row.CurrencyId, row.CurrencyAmount)
                : null;

        /// <summary>Another list of opponents in the contest for the top honor. The last price stays.</summary>
        public static Price GetHonorRenewal(TopHonorData contest, int renewals)
        {
            TopHonorData.RenewCurrency price = contest.RenewCurrencies[Math.Min(renewals, contest.RenewCurrencies.Length - 1)];
            return Price.Currency(price.RenewCurrencyId, price.RenewCurrencyValue);
        }

        /// <summary>Skipping the flea market's wait.</summary>
        public static Price? GetFastCollection(ConstantRepository constants, int collectionsToday) =>
            collectionsToday < constants.GetInt(ConstantKeys.FastAutoReward_MaxCount)
                ? Price.Currency(Currency.CONSUME_DIA_ID, constants.GetInt(ConstantKeys.FastAutoReward_Cost_Count(collectionsToday + 1)))
                : null;

        /// <summary>Skipping what is left of an expedition, or of the wait for new offers. Free when nothing is left.</summary>
        public static Price GetExpeditionSkip(ConstantRepository constants, long secondsLeft) =>
            Price.Currency(constants.GetInt(ConstantKeys.Expedition_Currency), Expedition.GetImmediateCompletionCost(secondsLeft));
    }
}
