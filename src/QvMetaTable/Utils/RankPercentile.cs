namespace QvMetaTable.Utils;

/// <summary>
/// Where a rank stands among the players behind the top ranks, which have rewards of their own.
/// The client shows rewards by it and the server pays them, so both must round alike.
/// </summary>
public static class RankPercentile
{
    /// <summary>The percentile, from 1 for the best to 100 for the last, or null when nobody stands behind the top ranks.</summary>
    public static long? Of(long rank, long totalUser, long topRanks)
    {
        long others = totalUser - topRanks;
        if (others <= 0)
            return null;
        return (long)MathF.Ceiling((float)(100 * (rank - topRanks)) / others);
    }
}
