namespace Game.Ui;

/// <summary>The picture behind a page that shows one kind of content.</summary>
public abstract class ContentBgBase<TContent> : ContentBgBase where TContent : class, IContent
{
    /// <summary>What it shows.</summary>
    protected TContent _content = null!;

    public override void OnInitialize(IContent content)
    {
        _content = (TContent)content;
        base.OnInitialize(content);
    }
}
