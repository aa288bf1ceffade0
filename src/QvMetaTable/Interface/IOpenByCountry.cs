namespace QvMetaTable.Interface;

/// <summary>A row that is meant for some countries only.</summary>
public interface IOpenByCountry
{
    bool IsOpenAmerica { get; }
    bool IsOpenKorea { get; }
    bool IsOpenJapan { get; }

    /// <summary>For Hong Kong, whose version also serves the rest of the world.</summary>
    bool IsOpenGlobal { get; }
}
