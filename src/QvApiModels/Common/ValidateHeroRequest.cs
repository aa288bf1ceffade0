namespace QvApiModels.Common;

public sealed class ValidateHeroRequest
{
    public long UesrId { get; set; }
}
