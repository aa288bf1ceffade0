using QvApiModels.Member;

namespace Game.Ui.Popups;

/// <summary>Somebody whom the player wants to know more about.</summary>
public sealed record ProfileToShow(Profile Profile, Action? DoneClose);
