namespace QvApiModels.Hero;

public sealed class FateBuffResponse
{
    public long UserId { get; set; }
    public List<int>? FateLvDataIds { get; set; }
}
