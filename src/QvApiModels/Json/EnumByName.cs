namespace QvApiModels.Json;

/// <summary>For the few members of files that people edit: the enumeration is written as its name.</summary>
internal sealed class EnumByName : EnumByNumber
{
    protected override bool WritesNames => true;
}
