namespace Game.Ui;

/// <summary>The controller of a screen or of a part of one.</summary>
public interface IContent
{
    /// <summary>Once, by the owner, to bind the views.</summary>
    void OnInitialize();

    /// <summary>Each time the player gets there.</summary>
    void OnStartContent();
}
