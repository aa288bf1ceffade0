namespace QvMetaTable.Custom;

/// <summary>Something whose description is a text with places to fill in.</summary>
public interface IGetFuncDesc
{
    /// <summary>The id of the text.</summary>
    string? DescString { get; }

    /// <summary>What stands in the place of a token such as {V1}.</summary>
    string Convert(string token);
}
