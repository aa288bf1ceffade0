namespace Game.Ui.Popups;

/// <summary>A popup that shows one kind of content.</summary>
public abstract class Popup<TContent> : Popup where TContent : class, IContent
{
    /// <summary>What it shows. Null while somebody has opened the popup by its name alone.</summary>
    protected TContent _content = null!;

    public override void OnInitialize(IContent content)
    {
        _content = (TContent)content;
        base.OnInitialize(content);
    }
}
