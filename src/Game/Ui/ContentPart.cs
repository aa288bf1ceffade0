namespace Game.Ui;

/// <summary>A part of a page or a popup that shows the same content.</summary>
public abstract class ContentPart<T> : ContentViewBase, IContentPart where T : class, IContent
{
    /// <summary>Set before anything is shown.</summary>
    protected T Owner { get; private set; } = null!;

    public bool Fits(IContent content) => content is T;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        Owner = (T)content;
    }
}
