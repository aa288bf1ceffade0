using QvApiModels.Common;

namespace LocalServer.Battles;

/// <summary>A battle that was paid for, with the troop as it set out.</summary>
internal sealed class BattleTicket
{
    public int StageId { get; set; }

    public List<long> SlotIds { get; set; } = [];

    public List<int> UnitIds { get; set; } = [];

    public int HelperId { get; set; }

    public int Power { get; set; }

    /// <summary>Unix milliseconds.</summary>
    public long BegunAt { get; set; }

    public int ContinueCount { get; set; }

    /// <summary>What the last continue cost.</summary>
    public List<RewardItem> ContinuePrice { get; set; } = [];

    /// <summary>Null while the battle goes on.</summary>
    public bool? IsWon { get; set; }
}
