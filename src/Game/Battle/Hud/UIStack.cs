using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>What a passive skill has counted so far.</summary>
public class UIStack : Component
{
    [Bind] private Text _stackCnt;

    public virtual void SetStack(int stack) => _stackCnt.Value = $"x{stack}";
}
