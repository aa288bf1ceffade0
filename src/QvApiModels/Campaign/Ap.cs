namespace QvApiModels.Campaign;

public sealed class Ap
{
    public int Id { get; set; }
    public int Amount { get; set; }
}
