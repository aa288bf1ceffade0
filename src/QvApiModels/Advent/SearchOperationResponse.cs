/*
 * Returns the operation ids together with what the search cost; both lists are nullable, so check
 * before looping.
 */
using QvApiModels.Common;

namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/operation/search.</summary>
public sealed class SearchOperationResponse
{
    public int AdventLobbyId { get; set; }
    public List<int>? OperationIds { get; set; }
    public List<RewardItem>? Consumes { get; set; }
}
