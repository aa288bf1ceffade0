namespace QvApiModels.Advent;

public sealed class PostAdventOperationRequest
{
    public long UserId { get; set; }
    public int AdventLobbyId { get; set; }
    public List<int>? Candidates { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
