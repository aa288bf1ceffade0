namespace Game.Ui.Popups;

/// <summary>A popup that says which one it is.</summary>
public interface IPopup
{
    PopupId GetId();
}
