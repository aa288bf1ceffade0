using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>A block that flies to its target by itself.</summary>
public sealed class UIBlockAttackFx : Component
{
    [Bind] private Image _imgBlock;

    public void Set(Sprite? picture)
    {
        if (picture is not null) _imgBlock.Sprite = picture;
    }
}
