namespace QvApiModels.Common;

/// <summary>What the decks of the modes with helpers have in common. Each mode has a record of its own for it.</summary>
public interface IDeck
{
    string? Name { get; set; }

    List<long>? HeroIds { get; set; }

    int HelperId { get; set; }
}
