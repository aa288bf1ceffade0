namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/fate/get-bufflist.</summary>
public sealed class FateBuffRequest
{
    public List<long>? UserIdList { get; set; }
}
