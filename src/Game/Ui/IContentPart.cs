namespace Game.Ui;

/// <summary>A part of a page or a popup that shows the same content. The whole hands it on to all such parts.</summary>
public interface IContentPart : IContentView
{
    /// <summary>Whether it shows this content. A part may be about something of its own.</summary>
    bool Fits(IContent content);
}
