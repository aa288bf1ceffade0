namespace Game.Ui.Popups;

/// <summary>
/// A popup of a feature that others open too. They know its id and what it shows, but not the popup itself.
/// </summary>
public interface IPopupFor<in TWhat>
{
    /// <summary>Fills the popup, which is open already. Completes when everything is to be seen.</summary>
    Task ShowAsync(TWhat what);
}
