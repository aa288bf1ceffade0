namespace QvApiModels.Advent;

/// <summary>Sets the operations on offer to a player. No endpoint takes it.</summary>
public sealed class PostAdventOperationRequest
{
    public long UserId { get; set; }
    public int AdventLobbyId { get; set; }
    public List<int>? Candidates { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
