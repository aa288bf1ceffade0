namespace Game.Ui.Pages;

/// <summary>A page that shows one kind of content.</summary>
public abstract class Page<TContent> : Page where TContent : class, IContent
{
    /// <summary>What it shows. Null while somebody has opened the page by its name alone.</summary>
    protected TContent _content = null!;

    public override void OnInitialize(IContent content)
    {
        _content = (TContent)content;
        base.OnInitialize(content);
    }
}
