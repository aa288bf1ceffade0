using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Players;

/// <summary>One thing that a player has done so far.</summary>
public sealed class UserInfoGameLogSlot : Component
{
    [Bind] private Text _title;
    [Bind] private Text _value;

    public void UpdateView(string title, string value) => (_title.Value, _value.Value) = (title, value);
}
