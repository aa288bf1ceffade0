using SDL;
using static SDL.SDL3;

namespace QvEngine.Platform;

/// <summary>What the player does at the window, handed to the game's input.</summary>
public sealed unsafe partial class GameWindow
{
    /// <summary>Reads all that has happened since the last call. Call it before the updates, so that a touch is answered in its own frame.</summary>
    public void ReadEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e)) Handle(in e);
    }

    private void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                IsOpen = false;
                break;
        }
    }
}
