using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The frames for profiles.</summary>
public sealed class UserFrameRepository : ProfileItemRepository<UserFrameData>
{
    public override string TableFileName => "user_frame_data";
}
