/*
 * Gives a hero's level before and after, so going from 10 to 15 means five levels gained, with the
 * items spent and gained.
 */
using QvApiModels.Common;

namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/levelup.</summary>
public sealed class LevelupResponse
{
    public long SlotId { get; set; }
    public int OriginalLevel { get; set; }
    public int NewLevel { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
