namespace Game.Ui;

/// <summary>A view that shows one kind of content.</summary>
public abstract class ContentViewBase<TContent> : ContentViewBase where TContent : class, IContent
{
    /// <summary>What it shows. Null until its owner has said so.</summary>
    protected TContent _content = null!;

    public override void OnInitialize(IContent content)
    {
        _content = (TContent)content;
        base.OnInitialize(content);
    }
}
