namespace QvApiModels.Common;

public sealed class ValidateFateResponse
{
    public List<int>? fates;
}
