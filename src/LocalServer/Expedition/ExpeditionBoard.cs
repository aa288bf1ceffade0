using QvApiModels.Common;
using QvApiModels.Expedition;

namespace LocalServer.Expedition;

/// <summary>A player's expedition slots, in the order of their ids. Their times are Unix seconds.</summary>
internal sealed class ExpeditionBoard
{
    public List<ExpeditionSlot> Slots { get; set; } = [];

    /// <summary>By slot: the bonus conditions that the party met when it set out.</summary>
    public Dictionary<int, int> ConditionsMet { get; set; } = [];

    /// <summary>By slot: what its last party brought home, for a client that did not hear it.</summary>
    public Dictionary<int, ExpeditionDoneResponse> Reports { get; set; } = [];

    /// <summary>By slot: what its last new offer cost, likewise.</summary>
    public Dictionary<int, List<RewardItem>> ResetPrices { get; set; } = [];
}
