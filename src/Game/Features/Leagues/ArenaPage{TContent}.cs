using Game.Ui;

namespace Game.Features.Leagues;

/// <summary>A page of the arena that shows one kind of content.</summary>
public abstract class ArenaPage<TContent> : ArenaPage where TContent : class, IContent
{
    /// <summary>What it shows. Null while somebody has opened the page by its name alone.</summary>
    protected TContent _content = null!;

    public override void OnInitialize(IContent content)
    {
        _content = (TContent)content;
        base.OnInitialize(content);
    }
}
