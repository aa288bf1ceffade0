using QvMetaTable;
using QvMetaTable.Defines;

namespace QvCore.Logics;

/// <content>What the player sees of the flea market's income beforehand, and the server then pays.</content>
public static partial class Logics
{
    public static class FleaMarket
    {
        /// <summary>What a player's stalls together add to a buff.</summary>
        public static float GetBuff(MetaTableService tables, IEnumerable<(int Id, int Level)> stalls, GlobalBuffType type) => stalls.Sum(owned =>
            tables.FleaMarketStallRepository.Get(owned.Id) is { } stall
            && tables.GlobalBuffRepository.Get(stall.GlobalBuffId)?.GlobalBuffType == type
            && tables.FleaMarketStallLvRepository.GetLvData(stall.StallLvGroupNum, owned.Level) is { } level
                ? tables.FleaMarketStallLvRepository.GetGlobalBuffValue(level.Id)
                : 0);

        /// <summary>How long the till of a sale fills. The more stalls, the longer.</summary>
        public static int GetMinutesUntilFull(MetaTableService tables, int stalls) =>
            tables.FleaMarketStallHaveRepository.GetOrderByDescendingIdDatas().Find(row => row.HaveStallAmount <= stalls)?.MaxAutoRewardMinute ?? 0;

        /// <summary>Rounded down only once, for the whole time: a minute's share of the bonus is often less than a coin.</summary>
        /// <param name="bonusPercent">The player's <see cref="GlobalBuffType.FleamarketAutoRewardIncresePct"/>.</param>
        public static long GetIncome(long amountPerMinute, long minutes, float bonusPercent) =>
            (long)((decimal)amountPerMinute * minutes * (100 + (decimal)bonusPercent) / 100);
    }
}
