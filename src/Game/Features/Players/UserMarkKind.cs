namespace Game.Features.Players;

/// <summary>What players show themselves with, in the order of the tabs.</summary>
public enum UserMarkKind
{
    Thumbnail,
    Title,
    Flag,
    Frame,
}
