namespace Game.Ui;

/// <summary>What a content shows itself with.</summary>
public interface IContentView
{
    void OnInitialize(IContent content);
}
