namespace QvCore.Models;

/// <summary>Prizes that a draw brings with one common chance.</summary>
/// <param name="Rate">The weight beside the draw's other pools.</param>
/// <param name="CertainAt">The draw at which the pool comes at the latest, counted since it came last; 0 for one that only chance brings.</param>
/// <param name="StartsAnew">Whether the count begins again when chance has brought the pool earlier.</param>
public sealed record DrawPool<TPrize>(int Id, long Rate, int CertainAt, bool StartsAnew, IReadOnlyList<TPrize> Prizes);
