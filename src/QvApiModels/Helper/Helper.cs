namespace QvApiModels.Helper;

public sealed class Helper
{
    public int HelperId { get; set; }
    public List<int>? SupplyCounts { get; set; }
}
