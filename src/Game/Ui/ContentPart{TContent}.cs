namespace Game.Ui;

/// <summary>A part of a page or a popup that shows the same content.</summary>
public abstract class ContentPart<TContent> : ContentViewBase<TContent>, IContentPart where TContent : class, IContent
{
    public bool Fits(IContent content) => content is TContent;
}
